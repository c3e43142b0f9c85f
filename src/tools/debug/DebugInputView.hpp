/*
 * A labelled field for a whole number, with buttons that change it by a step or put in a proposed
 * value. Show comes first and once for each view, since it adds its handlers and proposal buttons
 * to those already there.
 */
#pragma once

#include "engine/templates/Templates.hpp"
#include "engine/ui/TextField.hpp"
#include "tools/debug/DebugButton.hpp"
#include "tools/debug/DebugSection.hpp"

namespace Tools {

class DebugInputView final : public engine::Component {
public:
    void Show(const DebugInput& input);
    const std::string& Label() const { return _label->GetText(); }
    // Raises an error that names the field when it holds no whole number.
    std::int64_t Value() const;

private:
    void SetValue(std::int64_t value) { _field->SetText(std::to_string(value)); }

    engine::Ref<engine::Text> _label;
    engine::Ref<engine::TextField> _field;
    engine::Ref<engine::Button> _minus, _plus;
    engine::Ref<engine::SceneObject> _proposals;
    engine::TemplateHandle _proposal;
    engine::Subscriptions _subscriptions;

    // A new reference to a part of the view has to join this list, or reflection does not see it.
    BOOST_DESCRIBE_CLASS(DebugInputView, (), (), (), (_label, _field, _minus, _plus, _proposals, _proposal))
};

}

#pragma once

#include "tools/debug/DebugInputView.hpp"

namespace Tools {

class DebugSectionView final : public engine::Component {
public:
    using Run = std::function<void(const DebugAction& action, DebugValues values)>;
    void Show(const DebugSection& section, const Run& run);
    // Leaves the fields and buttons that have this in their names, whatever its case.
    void Search(std::string_view text);
    // Shows what is on now.
    void Refresh();

private:
    DebugValues Values() const;

    engine::Ref<engine::Text> _title;
    engine::Ref<engine::SceneObject> _inputsRoot, _actionsRoot;
    engine::TemplateHandle _input, _action;
    std::vector<engine::Ref<DebugInputView>> _inputs;
    std::vector<engine::Ref<DebugButton>> _actions;

    BOOST_DESCRIBE_CLASS(DebugSectionView, (), (), (), (_title, _inputsRoot, _actionsRoot, _input, _action))
};

}

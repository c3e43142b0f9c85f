#pragma once

#include "engine/drawing/Text.hpp"

namespace Ui {

class TextMonoComponent final : public engine::Component {
public:
    void SetText(std::string text) { _text->SetText(std::move(text)); }

private:
    engine::Ref<engine::Text> _text;
    BOOST_DESCRIBE_CLASS(TextMonoComponent, (), (), (), (_text))
};

}

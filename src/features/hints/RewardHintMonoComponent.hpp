#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/hints/HintView.hpp"

namespace Features::Hints {

class RewardHintMonoComponent final : public engine::Component {
public:
    void Initialize(const HintLine& line) {
        _image->SetSprite(line.Picture);
        _countText->SetText(line.Text);
    }

private:
    engine::Ref<engine::Image> _image;
    engine::Ref<engine::Text> _countText;
    BOOST_DESCRIBE_CLASS(RewardHintMonoComponent, (), (), (), (_image, _countText))
};

}

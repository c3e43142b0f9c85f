#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::Player {

// One counter of the player.
class PlayerStatisticStatViewMonoComponent final : public engine::Component {
public:
    void InitializeStat(const std::string& stat) { _counterText->SetText(stat); }
    void InitializeTitle(const std::string& title) { _titleText->SetText(title); }
    void InitializeIcon(engine::SpriteHandle icon) { _icon->SetSprite(std::move(icon)); }

private:
    engine::Ref<engine::Text> _counterText, _titleText;
    engine::Ref<engine::Image> _icon;

    BOOST_DESCRIBE_CLASS(PlayerStatisticStatViewMonoComponent, (), (), (), (_counterText, _titleText, _icon))
};

}

#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/autobattle/battle/AutoBattleMultiplySpinService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::AutoBattle {

// The button of the bet.
class AutoBattleMultiplySpinView final : public Foundation::Actor {
public:
    void OnStarted() override;

private:
    void ShowBet();

    engine::Ref<engine::Image> _face;
    engine::Ref<engine::Text> _counterText, _caption;
    engine::SpriteHandle _defaultIcon, _maxIcon;
    engine::Subscription _bet;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    BOOST_DESCRIBE_CLASS(AutoBattleMultiplySpinView, (), (), (),
                         (_face, _counterText, _caption, _defaultIcon, _maxIcon))
};

}

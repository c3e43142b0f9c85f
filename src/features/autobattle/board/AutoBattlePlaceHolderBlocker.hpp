#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Image.hpp"
#include "features/autobattle/battle/DisablePlaceHolderService.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Features::AutoBattle {

// A card slot, with whatever grows over it.
class AutoBattlePlaceHolderBlocker final : public engine::Component {
public:
    engine::Event<>& Tapped() const { return _clicks->PointerDown; }
    void SetSprite(engine::SpriteHandle sprite) { _holder->SetSprite(std::move(sprite)); }
    engine::Vector3 Place() const { return GetTransform().Position(); }

    // At once.
    void Hide();
    void Show(bool isBlocked);
    // Something grows over it.
    void ShowBlocked();
    void ShowTap(const AutoBattleBlockerTap& tap);
    engine::Task<> PlayDisableAnimation();
    engine::Task<> PlayEnableAnimation();

private:
    void Burst(Presentation::EffectName effectName) const;

    engine::Ref<Ui::ClicksHandler> _clicks;
    engine::Ref<engine::Image> _holder, _blocker;
    engine::Tween _tapPump;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    BOOST_DESCRIBE_CLASS(AutoBattlePlaceHolderBlocker, (), (), (), (_clicks, _holder, _blocker))
};

}

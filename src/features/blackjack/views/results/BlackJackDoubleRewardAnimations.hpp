#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// Lights a card of a pair from behind.
void GlowUp(const engine::Ref<Foundation::Actor>& card);

// What the two pairs that pay at once have in common.
class BlackJackDoubleRewardAnimations final : public engine::Object {
public:
    // The two cards jump and lean towards each other.
    engine::Task<> PlayDoubleCardsEvent(engine::CancellationToken token);
    // True hides the screen's buttons and darkens it.
    engine::Task<> FadeBlackJackPanel(bool isActive, engine::CancellationToken token);
    void HideIcons() const;
    void PlaySound(Presentation::AudioClipName clip) const {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::BlackJack, clip,
                                  Presentation::SoundType::Sound);
    }
    engine::SceneObject& Animation(BlackJackAnimationName name) const {
        return _blackJackAnimationsLoader->GetAnimation(name).Holder();
    }

private:
    engine::Sequence GetDoubleCardsSequence(engine::Transform& card, float rotate) const;

    engine::Inject<ICardLayoutService> _cardLayoutService;
    engine::Inject<BlackJackAnimationsLoader> _blackJackAnimationsLoader;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}

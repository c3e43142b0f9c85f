#pragma once

#include "boot/IGameModesService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/magicnumber/MagicNumberEventPanel.hpp"
#include "features/magicnumber/MagicNumberRewardClaimService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::MagicNumber {

class MagicNumberButtonAnimationMonoComponent;

// Counts a hand that ended on the magic number, and shows how the bar fills and at last pays. The points and
// the rewards are settled before anything moves.
class BlackJackMagicNumberRewardsScenario final : public engine::Object,
                                                  public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return _dataService->IsHit(); }
    bool NeedsQuietTable() override { return false; } // its numbers fly beside the coins
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Task<> ShowPoints(int points, engine::CancellationToken token);
    engine::Task<> ShowCompletion(engine::CancellationToken token);
    // Once the rewards cover it.
    engine::Task<> HidePanel(engine::CancellationToken token);
    // Seconds, in which the hand's own result has passed.
    double NumbersDelay() const;
    // None while the table isn't on the screen.
    engine::Ref<MagicNumberButtonAnimationMonoComponent> Button() const;
    void PlaySound(Presentation::AudioClipName clip) const;

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<MagicNumberDataService> _dataService;
    engine::Inject<MagicNumberSaveLoadService> _saveLoadService;
    engine::Inject<MagicNumberRewardClaimService> _rewardClaimService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}

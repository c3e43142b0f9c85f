#pragma once

#include "features/autobattle/battle/AutoBattleLevelCompleteService.hpp"
#include "features/autobattle/panels/AutoBattleFortunePanel.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

class AutoBattleFortunePanelPresenter final : public Ui::PanelPresenter<AutoBattleFortunePanel> {
public:
    engine::Task<> Initialize() override;
    // From the player's tap to the grown reward.
    engine::Task<> Play(AutoBattleWheelResult result, engine::CancellationToken token);

private:
    engine::Task<> Spin(int slot, engine::CancellationToken token);
    // The multiplier leaves its slice for the reward.
    engine::Task<> ShowMultiplier(int multiplier, engine::CancellationToken token);
    void PlaySound(Presentation::AudioClipName clip) const;

    engine::Config<AutoBattleWheelConfig> _config;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}

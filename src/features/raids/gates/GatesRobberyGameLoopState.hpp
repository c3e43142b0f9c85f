#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/raids/gates/GatesRobberyGamePanel.hpp"
#include "features/raids/gates/GatesRobberyGameSceneComponentsProvider.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "rewards/items/CoinSounds.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::Raids {

// The player opens one gate after the other. While its coins still fly he may tap the next one.
class GatesRobberyGameLoopState : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

protected:
    // The one that the player taps.
    virtual engine::Task<engine::Ref<GateView>> ChooseGate(engine::CancellationToken token);
    // Of a perfect robbery.
    virtual void Complete();

    engine::Inject<Boot::ISceneService<GatesRobberyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Ui::IPanelService> _panelService;

private:
    engine::Task<> Play(engine::CancellationToken token);
    engine::Task<> ShowCoins(engine::Ref<GateView> gate, GatesRobberyDataService::Gate reward,
                             engine::CancellationToken token);
    void PlaySound(Presentation::AudioClipName sound) const;

    engine::Inject<GatesRobberyDataService> _dataService;
    engine::Inject<Raid> _raid;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<Player::IPlayerStatisticManipulateDataService> _statistics;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Rewards::CoinSounds> _coinSounds;
    engine::Inject<Presentation::IDisappearingTextService> _textService;
};

}

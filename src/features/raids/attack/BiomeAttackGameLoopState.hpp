#pragma once

#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/raids/attack/BiomeAttackDirigibleEffect.hpp"
#include "features/raids/attack/BiomeAttackGamePanelPresenter.hpp"
#include "features/raids/attack/BiomeAttackPlayersSelectionService.hpp"
#include "features/raids/attack/EnemyKingdom.hpp"
#include "features/raids/raid/Raid.hpp"
#include "features/raids/raid/RaidState.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/components/Haste.hpp"

namespace Features::Raids {

// The one shot of an attack.
class BiomeAttackGameLoopState : public RaidState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

protected:
    using Target = BiomeAttackGamePanelPresenter::Target;

    // The building that the player taps.
    virtual engine::Task<Target> ChooseTarget(engine::CancellationToken token);
    BiomeAttackGamePanelPresenter& Presenter() const;
    // What was decided with the hand.
    Markov::BlackJackMarkovProcessData& Outcome() const;
    virtual engine::Task<> Play(engine::CancellationToken token);
    // From now on it counts, whatever the player sees of it.
    void Begin(const std::vector<Target>& chosen);
    engine::Task<> Bomb(Target target, engine::CancellationToken token);
    // What the player hears and feels of a bomb that has hit.
    virtual void Thunder(bool isShield);
    void PlaySound(Presentation::SoundsGroupName group, Presentation::AudioClipName sound) const;

    engine::Inject<Raid> _raid;

private:
    engine::Task<> ShowAttack(Target target, engine::CancellationToken token);
    void PlayShieldReflectAnimation(engine::Vector3 position);

    engine::Config<BiomeAttackConfig> _config;
    engine::Inject<Boot::ISceneService<BiomeAttackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<IBiomeAttackPlayersSelectionService> _selection;
    engine::Inject<EnemyKingdom> _kingdom;
    engine::Inject<IBotsNewsService> _botsNewsService;
    engine::Inject<Player::IPlayerStatisticManipulateDataService> _statistics;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Ui::IPanelService> _panelService;
};

}

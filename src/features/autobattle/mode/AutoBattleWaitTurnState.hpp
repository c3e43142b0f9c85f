#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::AutoBattle {

// The player tears blockers away and taps the deck, or leaves.
class AutoBattleWaitTurnState : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    engine::Subscriptions _subscriptions;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    void PointAt(const engine::Transform& place);

private:
    void OnAttackTurn(const engine::CancellationToken& token);
    void OnBlockerTapped(int slot);
    void TeachBlocker();
    void PointAtBlocker();
    // A battle that plays itself frees its slots, and leaves when it can't go on.
    void Simulate(const engine::CancellationToken& token);

    engine::Ref<Foundation::Actor> _hand;
    engine::Inject<AutoBattleTurnService> _turnService;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<DisablePlaceHolderService> _placeHolders;
    engine::Inject<BlackJack::IAutoRollService> _autoRollService;
    engine::Inject<BlackJack::IDeckClickController> _deckClickController;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}

#pragma once

#include "engine/templates/Templates.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "features/competitions/panel/TournamentEndPanel.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Features::Competitions {

// Pays for all tournaments that are over, and shows how each has ended. One that fails keeps no other
// waiting.
class BlackJackTournamentRewardsScenario final : public engine::Object,
                                                 public BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit BlackJackTournamentRewardsScenario(
        BlackJack::IBlackJackCustomRewardsScenarioService& scenarioService)
        : _scenarioService(scenarioService) {}
    bool CanBePlayed() override { return true; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Task<> Pay(std::string runId, engine::CancellationToken token);
    // Until the player has claimed his prizes. The panel stays.
    engine::Task<> Show(TournamentResult result, engine::CancellationToken token);

    BlackJack::IBlackJackCustomRewardsScenarioService& _scenarioService;
    engine::Ref<TournamentEndPanel> _endPanel;
    engine::Inject<TournamentRuns> _runs;
    engine::Inject<TournamentPayout> _payout;
    engine::Inject<CompetitionGiveout> _giveout;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
};

}

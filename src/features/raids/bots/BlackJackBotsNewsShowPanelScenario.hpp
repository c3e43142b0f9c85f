#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Raids {

// Tells the player what has happened while he was away.
class BlackJackBotsNewsShowPanelScenario final : public engine::Object,
                                                 public BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit BlackJackBotsNewsShowPanelScenario(BlackJack::IBlackJackCustomRewardsScenarioService& queue)
        : _queue(queue) {}

    bool CanBePlayed() override { return _botsNewsService->NeedToShowNewsPanel(); }
    engine::Task<> Apply(engine::CancellationToken) override {
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(Global::PanelName::BotsNewsPanel);
        co_await _botsNewsService->ConfirmNewsPanelWasShown();
        _queue.Remove(GlobalEvents::ContentType::BotsNews);
    }

private:
    BlackJack::IBlackJackCustomRewardsScenarioService& _queue;
    engine::Inject<IBotsNewsService> _botsNewsService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}

#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"

#include <map>

namespace Features::BlackJack {

// A scenario that fails is forgotten, so that it can't keep the player from the table.
class BlackJackCustomRewardsScenarioService final : public engine::Object,
                                                    public IBlackJackCustomRewardsScenarioService {
public:
    void Add(GlobalEvents::ContentType contentType,
             engine::Share<IBlackJackCustomRewardsScenario> scenario) override;
    void Remove(GlobalEvents::ContentType contentType) override { _scenarios.erase(contentType); }
    engine::Task<> ApplyScenarios(engine::CancellationToken token) override;
    bool AnyCanBePlayed() const override;

private:
    engine::Task<> Apply(GlobalEvents::ContentType contentType, engine::CancellationToken token);

    std::map<GlobalEvents::ContentType, engine::Share<IBlackJackCustomRewardsScenario>> _scenarios;
};

}

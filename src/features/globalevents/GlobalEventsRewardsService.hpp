#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "foundation/tasks/SoloThread.hpp"

namespace Features::GlobalEvents {

class GlobalEventsRewardsService final : public engine::Object,
                                         public IGlobalEventsRewardsService,
                                         public engine::IDisposable {
public:
    engine::Task<> ApplyGiveoutLogic(std::function<engine::Task<>()> giveout) override;
    void Dispose() override { _cts.Cancel(); }

private:
    engine::CancellationSource _cts;
    engine::Share<Foundation::SoloThread> _turns = engine::Make<Foundation::SoloThread>();
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<BlackJack::IBlackJackEventButtons> _table;
};

}

#include "features/shop/restore/BlackJackRestoredScenario.hpp"

namespace Features::Shop {

engine::Task<> BlackJackRestoredScenario::Apply(engine::CancellationToken) {
    for (const auto& [purchase, rewards, record] : std::exchange(_purchases, {}))
        co_await _saleService->HandOver(purchase, rewards,
                                        Foundation::MetaDataCreator::Create("Restored rewards", ""), record);
    co_await _saleService->ShowRewards();
}

}

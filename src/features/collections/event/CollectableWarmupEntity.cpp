#include "features/collections/event/CollectableWarmupEntity.hpp"

#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"
#include "features/collections/CardsChestContainer.hpp"
#include "features/collections/CollectableTables.hpp"
#include "ui/panels/PanelName.hpp"

namespace Features::Collections {

using namespace engine;
using Global::PanelName;

Task<bool> CollectableWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    auto& balance = *_globalBalanceService;
    co_return balance.Get<CollectionsSetContainer>() && balance.Get<CardsChestContainer>() &&
        balance.Get<ExchangeCardsContainer>() &&
        balance.Get<CollectableBookRewardsContainer>(CollectableRewardTables::Book) &&
        balance.Get<CollectableBookRewardsContainer>(CollectableRewardTables::LaterBook) &&
        balance.Get<CollectableCollectionRewardsContainer>(CollectableRewardTables::Sets) &&
        balance.Get<CollectableCollectionRewardsContainer>(CollectableRewardTables::LaterSets);
}

Task<bool> CollectableWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::CollectablePanel, "templates/collections/CollectablePanel");
    co_await _run->AddPanel(PanelName::CollectableCompleteSetPanel,
                            "templates/collections/CollectableCompleteSetPanel");
    co_await _run->AddPanel(PanelName::CollectableCompleteBookPanel,
                            "templates/collections/CollectableCompleteBookPanel");
    co_return true;
}

}

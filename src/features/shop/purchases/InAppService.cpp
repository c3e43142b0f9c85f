#include "features/shop/purchases/InAppService.hpp"

#include "features/shop/purchases/InAppResultPanelPresenter.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::Shop {

using namespace engine;
using Global::PanelName;

void InAppService::Initialize() {
    _subscriptions += _store->PurchaseCompleted().Subscribe(
        [this](const std::string& productId) { _analyticService->TrackPurchase(productId); });
}

Task<bool> InAppService::BuyProduct(std::string id) {
    bool isDone = false;
    try {
        isDone = co_await _store->Purchase(id);
    } catch (const Cancelled&) {
        throw; // the game closes; its next start asks the store
    } catch (const std::exception& error) {
        Log::Shop::Error("The store could not sell {}: {}", id, error.what());
    }
    // Whoever has paid gets what he paid for, even when one of these fails.
    co_await Foundation::Tolerate<Log::Shop>("The result of a purchase stays unseen", ShowResult(isDone));
    if (isDone)
        co_await Foundation::Tolerate<Log::Shop>("A purchase counts for no quest", CountForQuests());
    co_return isDone;
}

Task<> InAppService::ShowResult(bool isDone) {
    _panelService->GetPanelPresenter<InAppResultPanelPresenter>(PanelName::InAppResultPanel)
        .SetInAppResult(isDone);
    return _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::InAppResultPanel);
}

Task<> InAppService::CountForQuests() {
    _questService->HandleProgressQuest(Progression::QuestType::BuyInShop, 1);
    co_return;
}

}

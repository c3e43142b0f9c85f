#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Rewards {

void RewardsPanelPresenter::SetupGiveout(::Rewards::SpawnType spawnType, ::Rewards::GiftType giftType,
                                         RewardsPanelCurrencyViewType currencyViewType) {
    Next.SpawnType = spawnType;
    Next.GiftType = giftType;
    Next.CurrencyViewType = currencyViewType;
}

engine::Task<> RewardsPanelPresenter::Initialize() {
    if (!_current.Title)
        return {};
    Panel()->Title->SetActive(false);
    _current.Title.Instantiate(*Panel()->Root);
    return {};
}

}

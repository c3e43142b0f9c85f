#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Rewards {

void RewardsPanelPresenter::SetupGiveout(::Rewards::SpawnType spawnType, ::Rewards::GiftType giftType,
                                         RewardsPanelCurrencyViewType currencyViewType) {
    SpawnType = spawnType;
    GiftType = giftType;
    CurrencyViewType = currencyViewType;
}

void RewardsPanelPresenter::ResetGiveoutSettings() {
    SetupTitle({});
    SetupGiveout({}, {}, {});
    AreKnown = false;
}

engine::Task<> RewardsPanelPresenter::Initialize() {
    if (!_titleToShow)
        return {};
    Panel()->Title->SetActive(false);
    _titleToShow.Instantiate(*Panel()->Root);
    return {};
}

}

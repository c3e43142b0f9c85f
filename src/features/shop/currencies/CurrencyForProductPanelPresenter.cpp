#include "features/shop/currencies/CurrencyForProductPanelPresenter.hpp"

#include "engine/tasks/Together.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/shop/currencies/BlackJackEnergyForProductPanelPresenter.hpp"
#include "features/shop/currencies/BuildMetaMoneyForProductPanelPresenter.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Shop {

using namespace engine;
using Global::PanelName;

Task<> CurrencyForProductPanelPresenter::Initialize() {
    const auto& amounts =
        Balance::TableOf<CustomProductRewardsByBiomeContainer>(*_globalBalanceService, _table);
    const std::string* product = amounts.GetProductId();
    _productId = product ? *product : "";
    const std::int64_t amount = amounts.AmountIn(_biomeService->GetCurrentKingdomLevel());
    _reward = RewardOf(amount);
    Panel()->CountText->SetText("+ " + Foundation::TextToLettersConverter::FormatWithSpace(amount));
    const std::string price = _shopDataService->PriceOf(_productId);
    Panel()->PriceText->SetText(price);
    Panel()->Button->SetInteractable(amount > 0 && !price.empty());
    _subscriptions += Panel()->Button->Clicked.Subscribe([this] {
        if (_purchase.IsFinished())
            _purchase = Buy();
    });
    _analyticService->OpenRewardPopup(_popupName);
    return {};
}

// Whoever opened the panel goes on when it is closed, and finds then what was bought.
Task<> CurrencyForProductPanelPresenter::Buy() {
    const Ref<CurrencyForProductPanel> panel = Panel();
    const bool isSold =
        co_await _saleService->Sell({.ProductId = _productId,
                                     .Rewards = {_reward},
                                     .Reason = Foundation::MetaDataCreator::Create("Shop", _productId),
                                     .Panel = panel,
                                     .Button = panel->Button});
    if (isSold && panel)
        co_await _panelService->HidePanelForce(panel->PanelName());
}

Task<> CurrencyForProductPanelPresenter::Withdraw() {
    const Ref<CurrencyForProductPanel> panel = Panel();
    co_await Ended(_purchase);
    if (!panel || Panel() != panel)
        co_return;
    _subscriptions.Clear(); // a tap on a panel that leaves buys nothing
    co_await _panelService->HidePanelWithAnimation(panel->PanelName());
}

namespace {

template <class Reward>
Rewards::SharedReward RewardIn(const char* table, Scope& project) {
    return std::make_shared<Reward>(
        Balance::TableOf<CustomProductRewardsByBiomeContainer>(project.Get<Balance::IGlobalBalanceService>(),
                                                               table)
            .AmountIn(project.Get<Kingdom::IBiomeService>().GetCurrentKingdomLevel()));
}

}

void AddCurrencyPanels() {
    using Amounts = CustomProductRewardsByBiomeContainer;
    ProductSellers::Add(ProductPlacement::BlackJack_MiniShop, [](Scope& project, const std::string&) {
        return RewardIn<Rewards::EnergyReward>(Amounts::BlackJackEnergy, project);
    });
    ProductSellers::Add(ProductPlacement::BuildMeta_MiniShop, [](Scope& project, const std::string&) {
        return RewardIn<Rewards::MoneyReward>(Amounts::BuildMetaMoney, project);
    });
    using Ui::PanelPresenterTypes;
    ComponentTypes::Add<BlackJackEnergyForProductPanel, BuildMetaMoneyForProductPanel>();
    PanelPresenterTypes::Add<BlackJackEnergyForProductPanelPresenter>(
        PanelName::BlackJackEnergyForProductPanel);
    PanelPresenterTypes::Add<BuildMetaMoneyForProductPanelPresenter>(
        PanelName::BuildMetaMoneyForProductPanel);
}

}

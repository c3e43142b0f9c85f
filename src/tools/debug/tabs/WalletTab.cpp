#include "tools/debug/tabs/WalletTab.hpp"

#include "engine/tasks/Together.hpp"
#include "ui/hud/CommonPanelPresenter.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"

namespace Tools {

using namespace engine;
using Rewards::Account;

std::vector<WalletTab::Currency> WalletTab::AllCurrencies() const {
    return {{"Coins", 10000, &_wallet->Money},
            {"Energy", 10, &_wallet->Energy},
            {"Event", 10, _wallet->EventAccount()},
            {"Folds", 10, &_wallet->FoldCurrency},
            {"Crowns", 1, &_wallet->Crown},
            {"Shields", 1, &_wallet->Shields},
            {"Luck", 1, &_wallet->Lucky}};
}

DebugSection WalletTab::Currencies() {
    DebugSection section{.Title = "Add to the wallet"};
    const std::vector<Currency> currencies = AllCurrencies();
    for (std::size_t index = 0; index < currencies.size(); ++index) {
        const auto emptying = [this, index] {
            const Account* account = AllCurrencies()[index].Account;
            return account ? -account->Balance.Value() : 0;
        };
        section.Inputs.push_back(
            {.Label = currencies[index].Name,
             .Step = currencies[index].Step,
             .Proposals = {{"Max", [] { return std::int64_t(INT32_MAX); }}, {"Empty", emptying}}});
    }
    section.Actions = {{"Apply", [this](DebugValues amounts) { return Apply(std::move(amounts)); }}};
    return section;
}

Task<> WalletTab::Apply(DebugValues amounts) {
    std::vector<Task<>> changes;
    const std::vector<Currency> currencies = AllCurrencies();
    for (std::size_t index = 0; index < currencies.size(); ++index)
        if (Account* account = currencies[index].Account)
            changes.push_back(Add(*account, amounts[index]));
    for (const Task<>& change : changes)
        co_await Ended(change);
    UpdateCounters();
    for (const Task<>& change : changes)
        change.Result();
}

Task<> WalletTab::Add(Account& account, std::int64_t amount) {
    const auto reason = Foundation::MetaDataCreator::Create("Debug", "menu");
    if (&account == &_wallet->Energy)
        return AsTask(_energyService->AddEnergy(amount, reason));
    if (&account == &_wallet->Shields && amount >= 0)
        return _shieldsService->AddShields(amount, reason);
    return account.Add(amount, reason);
}

// They follow what flies to them, not the wallet.
void WalletTab::UpdateCounters() {
    _panelService->GetPanelPresenter<Ui::CommonPanelPresenter>(Global::PanelName::CommonPanel)
        .ForceUpdateShieldsView();
    if (const auto hud = _panelService->GetOpenedPanel<Ui::CommonPanel>())
        if (auto* crowns = hud->GetInChildren<Ui::CrownsCounterMonoComponent>())
            crowns->UpdateView();
}

DebugSection WalletTab::Speed() {
    DebugSection section{.Title = "Game speed"};
    for (const int speed : {1, 2, 5, 10})
        section.Actions.push_back(
            {.Label = "x" + std::to_string(speed),
             .Run =
                 [this, speed](const DebugValues&) {
                     _gameSpeedProxy->Notify(float(speed));
                     return Task<>();
                 },
             .Panel = DebugPanelAfter::Stays,
             .IsOn = [this, speed] { return _gameSpeedProxy->SpeedDivider() == float(speed); }});
    return section;
}

}

#include "tools/debug/DebugPanelPresenter.hpp"

#include "builds/BuildInfoConfig.hpp"
#include "tools/debug/tabs/AllTabs.hpp"

namespace Tools {

using namespace engine;
using Global::PanelName;

Task<> DebugPanelPresenter::Initialize() {
    if (!Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
        throw std::logic_error("Only testers can open the debug panel");
    _panelService->HidePanelForce(PanelName::SettingsPanel);
    _tabs.clear();
    _sections.clear();
    _tab = nullptr;
    for (const NamedDebugTab& tab : AllTabs(*_container))
        AddTab(tab);
    _subscriptions += Panel()->Search->Changed.Subscribe([this](const std::string& text) { Search(text); });
    Panel()->Build->SetText(BuildText());
    return {};
}

void DebugPanelPresenter::AddTab(const NamedDebugTab& named) {
    const Share<IDebugTab> tab = named.Tab;
    auto& button = Panel()->Tab.Instantiate<DebugButton>(*Panel()->Tabs);
    button.Show(
        named.Name, [this, tab] { ShowTab(tab); }, [this, tab] { return _tab == tab; });
    _tabs.emplace_back(button);
    if (!_tab)
        ShowTab(tab);
}

void DebugPanelPresenter::ShowTab(Share<IDebugTab> tab) {
    _tab = std::move(tab);
    Panel()->List->SetNormalizedPosition({0, 1});
    for (const auto& section : std::exchange(_sections, {}))
        section->Holder().Destroy();
    _tab->OnShown();
    for (const DebugSection& section : _tab->Sections()) {
        auto& view = Panel()->Section.Instantiate<DebugSectionView>(*Panel()->Sections);
        view.Show(section,
                  [this](const DebugAction& action, DebugValues values) { Run(action, std::move(values)); });
        _sections.emplace_back(view);
    }
    Search(Panel()->Search->GetText());
    Refresh();
}

void DebugPanelPresenter::Search(const std::string& text) {
    for (const auto& section : _sections)
        section->Search(text);
}

Task<> DebugPanelPresenter::Run(DebugAction action, DebugValues values) {
    const Share<IDebugTab> tab = _tab; // the action is its own
    if (action.Panel == DebugPanelAfter::Closes)
        co_await _panelService->HidePanelForce(PanelName::DebugPanel);
    co_await action.Run(std::move(values));
    if (Panel())
        Refresh();
}

void DebugPanelPresenter::Refresh() {
    for (const auto& tab : _tabs)
        tab->Refresh();
    for (const auto& section : _sections)
        section->Refresh();
}

std::string DebugPanelPresenter::BuildText() {
    const auto& build = Builds::BuildInfoConfig::Instance();
    return build.BuildAppVersion + "\n" + build.BuildTime +
           "\nBalance:" + std::to_string(_globalBalanceService->BalanceVersion());
}

}

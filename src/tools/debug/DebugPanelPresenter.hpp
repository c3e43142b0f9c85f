#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "tools/debug/DebugPanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Tools {

struct NamedDebugTab;

// The testers' control room. It opens for nobody else, whoever asks for it.
class DebugPanelPresenter final : public Ui::PanelPresenter<DebugPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void AddTab(const NamedDebugTab& named);
    void ShowTab(engine::Share<IDebugTab> tab);
    void Search(const std::string& text);
    engine::Task<> Run(DebugAction action, DebugValues values);
    void Refresh();
    std::string BuildText();

    engine::Share<IDebugTab> _tab;
    std::vector<engine::Ref<DebugButton>> _tabs;
    std::vector<engine::Ref<DebugSectionView>> _sections;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}

#pragma once

#include "features/progression/advancement/KingdomAdvancementCardInfoPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Progression {

class KingdomAdvancementCardInfoPanelPresenter final
    : public Ui::PanelPresenter<KingdomAdvancementCardInfoPanel> {
public:
    using PanelPresenter::Construct;
    // Before the panel is opened.
    void Construct(KingdomAdvancementCardType advancementCardType) {
        _advancementCardType = advancementCardType;
    }
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;

private:
    KingdomAdvancementCardType _advancementCardType = KingdomAdvancementCardType::None;
    engine::Inject<IKingdomAdvancementDataService> _dataService;
};

}

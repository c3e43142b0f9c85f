#pragma once

#include "features/progression/advancement/KingdomAdvancementCardRewardPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::Progression {

class KingdomAdvancementCardRewardPanelPresenter final
    : public Ui::PanelPresenter<KingdomAdvancementCardRewardPanel>,
      public Ui::ICustomScenario {
public:
    using PanelPresenter::Construct;
    // Before the panel is opened.
    void Construct(KingdomAdvancementCardData cardData) { _cardData = std::move(cardData); }
    engine::Task<> Initialize() override;
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    KingdomAdvancementCardData _cardData;
};

}

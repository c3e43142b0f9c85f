#include "features/progression/advancement/KingdomAdvancementCardInfoPanelPresenter.hpp"
#include "features/progression/advancement/KingdomAdvancementCardRewardPanelPresenter.hpp"
#include "features/progression/advancement/KingdomAdvancementPanelPresenter.hpp"
#include "features/progression/advancement/KingdomAdvancementTutorialPanel.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Progression {

using Global::PanelName;

void AddAdvancementPanels() {
    engine::ComponentTypes::Add<KingdomAdvancementBonusMonoComponent, KingdomAdvancementCardViewMonoComponent,
                                KingdomAdvancementCardViewResolverMonoComponent,
                                KingdomAdvancementProgressMonoComponent,
                                KingdomAdvancementRewardAnimationMonoComponent>();
    using Ui::PanelPresenterTypes;
    PanelPresenterTypes::Add<KingdomAdvancementPanelPresenter>(PanelName::KingdomAdvancementPanel);
    PanelPresenterTypes::Add<KingdomAdvancementCardInfoPanelPresenter>(
        PanelName::KingdomAdvancementCardInfoPanel);
    PanelPresenterTypes::Add<KingdomAdvancementCardRewardPanelPresenter>(
        PanelName::KingdomAdvancementCardRewardPanel);
    PanelPresenterTypes::Add<Ui::SilentPresenter<KingdomAdvancementTutorialPanel>>(
        PanelName::KingdomAdvancementTutorialPanel);
}

}

/*
 * Makes the news feature known to the rest of the program. InstallNews() binds the notifier
 * service within a scope, while AddNewsPanel() needs no scope: it registers the component types
 * and ties the presenter to its panel name.
 */
#include "features/raids/news/NewsInstaller.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/raids/news/BotsNewsAvailableCounterMonoComponent.hpp"
#include "features/raids/news/BotsNewsNotifierService.hpp"
#include "features/raids/news/BotsNewsPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Raids {

void InstallNews(engine::Scope& scope) { scope.Bind<BotsNewsNotifierService, IBotsNewsNotifierService>(); }

void AddNewsPanel() {
    engine::ComponentTypes::Add<BotsNewsAvailableCounterMonoComponent, BotsNewsNotifierView,
                                NewsElementView>();
    Ui::PanelPresenterTypes::Add<BotsNewsPanelPresenter>(Global::PanelName::BotsNewsPanel);
}

}

#pragma once

#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/collections/event/CollectableWarmupEntity.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "ui/IMenuPanelService.hpp"

namespace Features::Collections {

// The collection: while it runs, chests hold cards, and the album can be opened. The album itself outlasts
// the runs.
class CollectableGameContentEntity final : public GlobalEvents::GameContentEntityOf<CollectableWarmupEntity>,
                                           public ICollectableGameContentEntity {
public:
    using GameContentEntityOf::GameContentEntityOf;

    engine::Scope& Container() override { return GameContentEntity::Container(); }
    bool CanOpenCollectable() const override;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;

    engine::Task<> CelebrateSoon();
    void AddTableButton();
    void OpenAlbum();
    engine::Task<> CountForMenu();
    void ShowCountNewCards();

    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Ui::IMenuPanelService> _menuPanelService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

// Makes the kind known to the calendar, and its tables.
void AddCollections();
// Binds the album's save, which is loaded with the player's others.
void InstallCollections(engine::Scope& scope);

}

#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "features/blackjack/views/table/EnvironmentFactory.hpp"

namespace Features::BlackJack {

class DeckViewService final : public engine::Object, public IDeckViewService {
public:
    engine::Ref<Foundation::Actor> DeckView() const override { return _deckView; }
    void SpawnDeckView() override {
        _deckView = _environmentFactory->SpawnDeck(*_sceneService->GameSceneComponentsProvider().DeckRoot);
        _deckView->Holder().SetName("DeckView");
        _deckClickController->Init(*_deckView);
    }
    Foundation::IProperty<DeckLook>& Look() override { return _look; }

private:
    engine::Ref<Foundation::Actor> _deckView;
    Foundation::NotifiedProperty<DeckLook> _look{*engine::Config<DeckLook>()};
    engine::Inject<IEnvironmentFactory> _environmentFactory;
    engine::Inject<IDeckClickController> _deckClickController;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
};

}

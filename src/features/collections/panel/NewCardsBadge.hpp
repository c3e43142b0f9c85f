#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"

namespace Features::Collections {

// Tells on the menu's button how many cards the player has not looked at.
class NewCardsBadge final : public engine::Component {
public:
    void OnStarted() override {
        const int count = _album->CountNewCards();
        _text->SetText(std::to_string(count));
        _badge->SetActive(count > 0);
    }

private:
    engine::Ref<engine::SceneObject> _badge;
    engine::Ref<engine::Text> _text;
    engine::Inject<ICollectableRuntimeDataService> _album;
    BOOST_DESCRIBE_CLASS(NewCardsBadge, (), (), (), (_badge, _text))
};

}

#pragma once

#include "engine/scene/SceneObject.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Features::BlackJack {

// Keeps the buttons of a column in the order of their content.
class GameContentButtonsSorting final : public engine::Component {
public:
    void Add(GlobalEvents::ContentType contentType, engine::SceneObject& button);
    int ButtonsCount() const;
    // From the top; -1 for content without a button.
    int IndexOf(GlobalEvents::ContentType contentType) const;

private:
    struct Entry {
        GlobalEvents::ContentType ContentType;
        engine::Ref<engine::SceneObject> Button;
    };
    void ForgetDestroyed();

    std::vector<Entry> _buttons;
};

}

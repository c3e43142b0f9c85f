#pragma once

#include "engine/scene/SceneObject.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

#include <map>

namespace Ui {

// Keeps the buttons of timed content in one order, whenever each of them comes.
class GameContentButtonsSortingMonoComponent final : public engine::Component {
public:
    using ContentType = Features::GlobalEvents::ContentType;

    // The first button of a kind stays, for as long as its object does.
    void AddButton(ContentType contentType, engine::SceneObject& button);
    void Sort();
    // Its place among its siblings; -1 when there is none.
    int GetButtonIndexByType(ContentType contentType) const;
    int GetButtonsCount() const;

private:
    std::vector<ContentType> _buttonsSortingOrder;
    std::map<ContentType, engine::Ref<engine::SceneObject>> _storageButtons;

    BOOST_DESCRIBE_CLASS(GameContentButtonsSortingMonoComponent, (), (), (), (_buttonsSortingOrder))
};

}

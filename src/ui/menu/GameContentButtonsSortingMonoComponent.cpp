#include "ui/menu/GameContentButtonsSortingMonoComponent.hpp"

#include <algorithm>

namespace Ui {

void GameContentButtonsSortingMonoComponent::AddButton(ContentType contentType, engine::SceneObject& button) {
    if (auto& stored = _storageButtons[contentType]; !stored)
        stored = button;
    Sort();
}

void GameContentButtonsSortingMonoComponent::Sort() {
    for (std::size_t index = 0; index < _buttonsSortingOrder.size(); ++index)
        if (const auto place = _storageButtons.find(_buttonsSortingOrder[index]);
            place != _storageButtons.end() && place->second)
            place->second->SetSiblingIndex(index);
}

int GameContentButtonsSortingMonoComponent::GetButtonIndexByType(ContentType contentType) const {
    const auto place = _storageButtons.find(contentType);
    return place != _storageButtons.end() && place->second ? int(place->second->SiblingIndex()) : -1;
}

int GameContentButtonsSortingMonoComponent::GetButtonsCount() const {
    return int(std::ranges::count_if(_storageButtons, [](const auto& entry) { return bool(entry.second); }));
}

}

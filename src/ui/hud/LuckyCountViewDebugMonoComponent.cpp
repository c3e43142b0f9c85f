/*
 * Writes the lucky balance and the bag's count into a text while debugging is on, and otherwise
 * hides the text and does not subscribe.
 */
#include "ui/hud/LuckyCountViewDebugMonoComponent.hpp"

#include <fmt/core.h>

namespace Ui {

void LuckyCountViewDebugMonoComponent::OnEnabled() {
    const bool isShown = Publisher::GameDebugService::DebugEnabled(*_publisherSdk);
    _text->Holder().SetActive(isShown);
    if (!isShown)
        return;
    _balanceChange = _wallet->Lucky.Balance.OnValueChanged([this](std::int64_t) { UpdateText(); });
    UpdateText();
}

void LuckyCountViewDebugMonoComponent::UpdateText() {
    // A change in the bag alone does not refresh the text; it shows with the next balance change
    // or enabling.
    _text->SetText(
        fmt::format("Lucky: {} | In bag: {}", _wallet->Lucky.Balance.Value(), _luckyBag->CountLucky()));
}

}

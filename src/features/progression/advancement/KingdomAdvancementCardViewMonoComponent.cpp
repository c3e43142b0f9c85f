#include "features/progression/advancement/KingdomAdvancementCardViewMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::Progression {

void KingdomAdvancementCardViewMonoComponent::UpdateView(const KingdomAdvancementCardData& cardData,
                                                         int crowns) {
    const KingdomAdvancementCardLook& look = _configuration->Looks.at(cardData.Type);
    _icon->SetSprite(look.Icon);
    if (_greyness > 0)
        _icon->GetMaterial().EffectAmount = _greyness;
    if (_name)
        _name->SetText(cardData.Name);
    if (_level)
        _level->SetText(fmt::format("LEVEL {}", cardData.Level));
    if (_goal)
        _goal->SetText(std::to_string(crowns));
    if (!_value)
        return;
    _value->SetText(_cardValueService->GetValueText(cardData));
    _value->SetGradient(engine::TextGradient{look.StartColor, look.StartColor, look.EndColor, look.EndColor});
}

}

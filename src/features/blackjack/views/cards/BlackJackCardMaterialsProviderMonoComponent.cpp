#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

void BlackJackCardMaterialsProviderMonoComponent::OnCreated() {
    std::vector<MaterialHandle> front, back;
    for (const auto& [type, source] : _dictionary) {
        const MaterialHandle material = std::make_shared<Material>(source);
        _inGameMaterials[type] = material;
        const bool isBehind = type == CardMaterialType::Deck || type == CardMaterialType::Hold;
        (isBehind ? back : front).push_back(material);
    }
    _front->SetMaterials(std::move(front));
    _back->SetMaterials(std::move(back));
    if (_shadow)
        _shadowAlpha = _shadow->Alpha();
    OnLateUpdate();
}

void BlackJackCardMaterialsProviderMonoComponent::OnLateUpdate() {
    const bool isFaceUp = _front->GetTransform().ToWorld().Direction({0, 0, 1}).z > 0;
    if (_front->IsEnabled() != isFaceUp)
        _front->SetEnabled(isFaceUp);
    if (_back->IsEnabled() == isFaceUp)
        _back->SetEnabled(!isFaceUp);
}

std::vector<MaterialHandle> BlackJackCardMaterialsProviderMonoComponent::Materials() const {
    std::vector<MaterialHandle> all;
    for (const auto& [type, material] : _inGameMaterials)
        all.push_back(material);
    return all;
}

void BlackJackCardMaterialsProviderMonoComponent::ShowAllLayers() {
    for (const auto& [type, material] : _inGameMaterials)
        material->Color.a = 1;
    if (_shadow)
        _shadow->SetAlpha(_shadowAlpha);
}

void BlackJackCardMaterialsProviderMonoComponent::LowerOpacity(float opacity) {
    for (const auto& [type, material] : _inGameMaterials)
        material->Color.a = std::min(material->Color.a, opacity);
    if (_shadow)
        _shadow->SetAlpha(std::min(_shadow->Alpha(), _shadowAlpha * opacity));
    if (_glow)
        _glow->SetAlpha(std::min(_glow->Alpha(), opacity));
}

void BlackJackCardMaterialsProviderMonoComponent::SetGreyness(float greyness) {
    for (const auto& [type, material] : _inGameMaterials)
        material->EffectAmount = greyness;
}

}

#pragma once

#include "engine/drawing/SpriteRenderer.hpp"

#include <map>

namespace Features::BlackJack {

// The layers of a card's picture, the lower ones first.
enum class CardMaterialType { Front, Deck, Number, Icon, Hold, Border };
BOOST_DESCRIBE_ENUM(CardMaterialType, Front, Deck, Number, Icon, Hold, Border)

// Owns a card's layers, so that each card changes only its own look.
class BlackJackCardMaterialsProviderMonoComponent final : public engine::Component {
public:
    void SetCardBackground(engine::SpriteHandle texture) { SetTexture(CardMaterialType::Front, texture); }
    void SetDeckTexture(engine::SpriteHandle texture) { SetTexture(CardMaterialType::Deck, texture); }
    engine::SpriteHandle GetDeckTexture() const { return Layer(CardMaterialType::Deck).MainTexture; }
    void SetNumberTexture(engine::SpriteHandle texture) { SetTexture(CardMaterialType::Number, texture); }
    void SetIcon(engine::SpriteHandle texture) { SetTexture(CardMaterialType::Icon, texture); }
    engine::MaterialHandle GetIconMaterial() const { return _inGameMaterials.at(CardMaterialType::Icon); }
    void SetFadeIcon(float value) { Layer(CardMaterialType::Icon).Color = {1, 1, 1, value}; }
    void SetHoldAutoTexture(engine::SpriteHandle texture) { SetTexture(CardMaterialType::Hold, texture); }
    void SetFadeAutoTexture(float value) { Layer(CardMaterialType::Hold).Color = {1, 1, 1, value}; }
    void SetHoldAutoBackgroundColor(const engine::Color& color) {
        Layer(CardMaterialType::Hold).ReplaceColor = color;
    }
    std::vector<engine::MaterialHandle> Materials() const;
    bool Initialized() const { return !_inGameMaterials.empty(); }

    void ShowAllLayers();
    // Of the whole card, with its shadow. What is hidden stays so.
    void LowerOpacity(float opacity);
    // 1 takes all colour out of the card.
    void SetGreyness(float greyness);
    // Lights the card from behind, for pairs; 0 is dark.
    void SetGlow(float strength) { _glow->SetAlpha(strength); }

    void OnCreated() override;
    // Shows the side that is turned to the player.
    void OnLateUpdate() override;

private:
    engine::Material& Layer(CardMaterialType type) const { return *_inGameMaterials.at(type); }
    void SetTexture(CardMaterialType type, const engine::SpriteHandle& texture) {
        Layer(type).MainTexture = texture;
    }

    engine::Ref<engine::SpriteRenderer> _front, _back, _shadow, _glow;
    std::map<CardMaterialType, engine::Material> _dictionary;
    std::map<CardMaterialType, engine::MaterialHandle> _inGameMaterials;
    float _shadowAlpha = 1;

    BOOST_DESCRIBE_CLASS(BlackJackCardMaterialsProviderMonoComponent, (), (), (),
                         (_front, _back, _shadow, _glow, _dictionary))
};

}

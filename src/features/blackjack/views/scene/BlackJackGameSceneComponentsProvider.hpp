#pragma once

#include "boot/modes/GameSceneComponentsProvider.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "foundation/scene/Actor.hpp"

#include <map>
#include <vector>

namespace Features::BlackJack {

// The large animations that cover the table.
enum class BlackJackAnimationName { DoubleShield = 0, DoubleEnergy = 1, EnergyBonus = 5 };
BOOST_DESCRIBE_ENUM(BlackJackAnimationName, DoubleShield, DoubleEnergy, EnergyBonus)

// The places of the blackjack table.
class BlackJackGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {
public:
    // Brings the dealt cards in front of the darkened screen, and back.
    void SetCardRootPositionForAnimation() { SetCardsDepth(-34); }
    void ResetCardRootPosition() { SetCardsDepth(0); }

    std::map<BlackJackAnimationName, engine::Ref<engine::SceneObject>> AnimationTargets;
    engine::Ref<engine::SceneObject> CardsRoot, DeckRoot, NextDeckRoot, EnergyRoot, ScorePoint,
        NextDeckNotifyRoot, ModeTitlesRoot;
    engine::Ref<engine::SpriteRenderer> Background;
    // The marks under the dealt cards.
    std::vector<engine::Ref<engine::SpriteRenderer>> CardHolders;
    // The plate under the deck.
    engine::Ref<Foundation::Actor> DeckBackgroundActor;

private:
    void SetCardsDepth(float z) {
        engine::Transform& cards = CardsRoot->GetTransform();
        cards.SetPosition({cards.Position().x, cards.Position().y, z});
    }

    BOOST_DESCRIBE_CLASS(BlackJackGameSceneComponentsProvider, (),
                         (AnimationTargets, CardsRoot, DeckRoot, NextDeckRoot, EnergyRoot, ScorePoint,
                          NextDeckNotifyRoot, ModeTitlesRoot, Background, CardHolders, DeckBackgroundActor),
                         (), ())
};

}

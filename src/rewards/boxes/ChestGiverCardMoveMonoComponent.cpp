/*
 * Flies cards out of a chest, all at the same time, in one sequence that holds a smaller one per
 * card. MoveCardFromChest puts each card at the chest, then CardVisualLogicProcess shrinks it and
 * builds separate motions for height, side and scale.
 */
#include "rewards/boxes/ChestGiverCardMoveMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "features/collections/ICardTurnAnimation.hpp"

namespace Rewards {

using namespace engine;

namespace {

constexpr float sizeInChest = 0.4f;
// The card leaves the chest upwards before it turns to its side.
constexpr float secondsStraightUp = 0.09f;

// One coordinate of its place in the world.
Motion<float> MoveAcrossTo(Transform& card, float Vector3::*side, const Place& end, double seconds) {
    // Touches one coordinate only and reads the others afresh, so the tweens for x and y can run
    // on one card with their own eases.
    return Change<float>([&card, side] { return card.Position().*side; },
                         [&card, side](const float& value) {
                             Vector3 place = card.Position();
                             place.*side = value;
                             card.SetPosition(place);
                         },
                         end().*side, seconds)
        .SetWay([end, side](const float& begin, const float&, float share) {
            // Mixes towards the present end, not the one fixed above: from 0, with an end that
            // moved from 100 to 120, half the way is 60.
            return Mix(begin, end().*side, share);
        });
}

}

Task<> ChestGiverCardMoveMonoComponent::MoveCardFromChest(std::vector<Ref<Transform>> cards, Places endPoints,
                                                          CancellationToken token) {
    Sequence all;
    for (std::size_t index = 0; index < cards.size(); ++index) {
        cards[index]->Holder().SetParent(_moveFrom->Holder());
        cards[index]->SetPosition(_moveFrom->Position());
        // With fewer places than cards, at() throws std::out_of_range.
        all.Insert(0, CardVisualLogicProcess(*cards[index], endPoints.at(index)));
    }
    all.SetId("Cards out of " + Holder().Name()).LinkTo(*this);
    return all.Wait(std::move(token));
}

// The sideways motion starts 0.09 s late and is shorter by as much: of 0.55 s it gets 0.46 s, so
// all motions end together.
Sequence ChestGiverCardMoveMonoComponent::CardVisualLogicProcess(Transform& card,
                                                                 const Place& endPosition) const {
    // Read before the card is shrunk, since this is the scale it grows back to.
    const Vector3 scale = card.LocalScale();
    card.SetLocalScale(scale * sizeInChest);
    Sequence one;
    one.AppendCallback([object = Ref<SceneObject>(card.Holder())] {
           object->SetActive(true);
           if (auto* turn = object->GetInChildren<Features::Collections::ICardTurnAnimation>())
               turn->SetTurnView();
       })
        .Insert(0, MoveAcrossTo(card, &Vector3::y, endPosition, _cardMoveTime).SetEase(_speedYEase))
        .Insert(0, ScaleTo(card, scale, _cardMoveTime).SetEase(_scaleEase))
        .Insert(secondsStraightUp,
                MoveAcrossTo(card, &Vector3::x, endPosition, _cardMoveTime - secondsStraightUp)
                    .SetEase(_speedXEase));
    return one;
}

}

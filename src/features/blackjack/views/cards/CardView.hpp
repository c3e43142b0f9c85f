#pragma once

#include "foundation/scene/Actor.hpp"
#include "foundation/scene/IObjectPool.hpp"
#include "foundation/scene/IPoolable.hpp"

namespace Features::BlackJack {

// A card on the table, used again and again.
class CardView final : public Foundation::Actor, public Foundation::IPoolable<CardView> {
public:
    // What the animations move, turn and scale.
    engine::Transform& Root() const { return *_root; }

    void SetPool(Foundation::IObjectPool<CardView>& pool) override { _pool = &pool; }
    void OnTake() override {}
    // Whether the card or its pool begins, the pool has the card back and the card lies straight.
    void Release() override {
        if (_pool)
            _pool->Release(*this);
        ResetCard();
    }
    void ResetCard() {
        _root->SetLocalScale(engine::Vector3::One());
        _root->SetWorldRotation({});
        _root->SetLocalPosition({});
    }

private:
    engine::Ref<engine::Transform> _root;
    Foundation::IObjectPool<CardView>* _pool = nullptr;
    BOOST_DESCRIBE_CLASS(CardView, (), (), (), (_root))
};

// The card's own movement, for whoever holds it as an actor.
inline engine::Transform& RootOf(const engine::Ref<Foundation::Actor>& card) {
    return dynamic_cast<CardView&>(*card).Root();
}

}

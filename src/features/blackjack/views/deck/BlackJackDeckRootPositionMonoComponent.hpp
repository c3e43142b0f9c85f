#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Features::BlackJack {

// Keeps the deck in front of the cards while it waits for a tap, and behind them while it deals.
class BlackJackDeckRootPositionMonoComponent final : public engine::Component {
public:
    void SetDeckRootDefaultPos() { _deckRoot->SetLocalPosition(_defaultPos); }
    void SetDeckRootSpawnPos() { _deckRoot->SetLocalPosition(_spawnPos); }

private:
    engine::Ref<engine::Transform> _deckRoot;
    engine::Vector3 _defaultPos;
    engine::Vector3 _spawnPos{0, 0, -12};
    BOOST_DESCRIBE_CLASS(BlackJackDeckRootPositionMonoComponent, (), (), (),
                         (_deckRoot, _defaultPos, _spawnPos))
};

}

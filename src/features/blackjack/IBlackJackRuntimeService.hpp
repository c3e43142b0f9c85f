#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// What other features have put on the blackjack screen. Each place reads as none while nothing is there.
class IBlackJackRuntimeService {
public:
    virtual ~IBlackJackRuntimeService() = default;
    virtual engine::Ref<Foundation::Actor>& ScoreBar() = 0;
    virtual engine::Ref<Foundation::Actor>& GameScoreView() = 0;
    virtual engine::Ref<Foundation::Actor>& FoldButton() = 0;
    virtual engine::Ref<Foundation::Actor>& EventBar() = 0;
};

}

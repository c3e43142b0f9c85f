#pragma once

#include "engine/base/Object.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

class BlackJackRuntimeService final : public engine::Object, public IBlackJackRuntimeService {
public:
    engine::Ref<Foundation::Actor>& ScoreBar() override { return _scoreBar; }
    engine::Ref<Foundation::Actor>& GameScoreView() override { return _gameScoreView; }
    engine::Ref<Foundation::Actor>& FoldButton() override { return _foldButton; }
    engine::Ref<Foundation::Actor>& EventBar() override { return _eventBar; }

private:
    engine::Ref<Foundation::Actor> _scoreBar, _gameScoreView, _foldButton, _eventBar;
};

}

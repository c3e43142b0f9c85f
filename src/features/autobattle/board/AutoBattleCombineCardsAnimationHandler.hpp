#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/tasks/Task.hpp"
#include "features/autobattle/battle/AutoBattleCards.hpp"
#include "presentation/effects/EffectName.hpp"
#include "presentation/sounds/AudioClipName.hpp"

#include <map>

namespace Features::AutoBattle {

// What three equal cards of one kind look and sound like.
struct AutoBattleCombinationEffect {
    engine::SpriteHandle Picture;
    float Turn = 0;                              // degrees, on its way in
    float Darkness = 0.95f;                      // of the board behind it
    double DarkSeconds = 0.7, FadeSeconds = 0.1; // so long it stays dark, and then clears
    Presentation::AudioClipName Sound{};
    Presentation::EffectName Strike{};
};
BOOST_DESCRIBE_STRUCT(AutoBattleCombinationEffect, (),
                      (Picture, Turn, Darkness, DarkSeconds, FadeSeconds, Sound, Strike))

// Three equal cards become one large picture before the darkened board.
class AutoBattleCombineCardsAnimationHandler final : public engine::Component {
public:
    const AutoBattleCombinationEffect& EffectOf(CombinationAttackCardsType type) const {
        return _combinationEffectsDictionary.at(type);
    }
    // Ends at the moment when it strikes.
    engine::Task<> PlayCombineAnimation(CombinationAttackCardsType type, engine::CancellationToken token);
    engine::Task<> Hide(CombinationAttackCardsType type);
    void ForceHide();

private:
    std::map<CombinationAttackCardsType, AutoBattleCombinationEffect> _combinationEffectsDictionary;
    engine::Ref<engine::Image> _darkScreen, _picture;
    BOOST_DESCRIBE_CLASS(AutoBattleCombineCardsAnimationHandler, (), (), (),
                         (_combinationEffectsDictionary, _darkScreen, _picture))
};

}

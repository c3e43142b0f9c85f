#pragma once

#include "engine/animation/Tween.hpp"

namespace Ui {

// Movements that many views share. They end with the token, or with the object when there is none.
struct TweenExtensions {
    // Swells to the size and back to the scale that it had.
    static engine::Sequence DoPump(engine::Transform& transform, float maximumSize, float duration,
                                   engine::CancellationToken token = {});
    static engine::Task<> DoPumpAsync(engine::Transform& transform, float maximumSize, float duration,
                                      engine::CancellationToken token = {}) {
        return DoPump(transform, maximumSize, duration, std::move(token)).Wait();
    }
    // Ends what moves the transform first, so that overlapping pumps never leave it larger.
    static void DoPumpWithReset(engine::Transform& transform, float maximumSize, float duration,
                                engine::CancellationToken token = {});
    static void DoCustomJump(engine::Transform& transform, engine::Vector3 position);

    // Trembles and comes to rest exactly where it was, also when it is cut off.
    static engine::Tween DoShake(engine::Transform& transform, engine::CancellationToken token,
                                 float duration, float strength, int vibrato);
    static engine::Tween DoShakeX(engine::Transform& transform, float duration, float strength, int vibrato);
    static engine::Task<> DoShakeAsync(engine::Transform& transform, engine::CancellationToken token,
                                       float duration, float strength, int vibrato) {
        return DoShake(transform, token, duration, strength, vibrato).Wait(token);
    }
};

}

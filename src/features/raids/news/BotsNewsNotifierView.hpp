#pragma once

#include "engine/animation/Motions.hpp"
#include "features/raids/news/NewsElementView.hpp"

namespace Features::Raids {

// Drops in from above the screen and leaves the same way.
class BotsNewsNotifierView final : public engine::Component {
public:
    void Initialize(const BotsNewsData& news) { _news->Initialize(news); }
    engine::Task<> Show();
    engine::Task<> Hide();

private:
    engine::Ref<NewsElementView> _news;
    engine::Ref<engine::RectTransform> _root;
    float _hiddenHeight = 900; // above its place
    BOOST_DESCRIBE_CLASS(BotsNewsNotifierView, (), (), (), (_news, _root, _hiddenHeight))
};

}

/*
 * Computes a signed distance field from coverage. Two grids hold squared distances, one to the
 * shape and one to what lies around it; the transform runs over both, and the difference of their
 * roots becomes a byte. The squares stay until the end because the two passes of the transform add
 * them up.
 */
#include "engine/drawing/DistanceField.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

// Stands for "nothing here yet". It is finite so that the difference of two such values in
// Crossing is 0 and not NaN.
constexpr float Far = 1e10f;

// Squared distances to the nearest pixel of a shape, along rows and then along columns: each pixel stands for
// a parabola, and the lowest of all parabolas is the answer (Felzenszwalb and Huttenlocher, 2012).
class DistanceTransform {
public:
    // The buffers fit the longer side, since rows and columns share them. A line of n pixels has
    // up to n parabolas and so n + 1 borders.
    explicit DistanceTransform(Vector2Int size)
        : _size(size),
          _line(std::size_t(std::max(size.x, size.y))),
          _vertices(_line.size()),
          _borders(_line.size() + 1) {}

    // The second loop starts from the results of the first, so the squares down and across add up
    // to the full squared distance.
    void Run(std::vector<float>& grid) {
        for (int x = 0; x < _size.x; ++x)
            RunLine(&grid[std::size_t(x)], _size.y, _size.x);
        for (int y = 0; y < _size.y; ++y)
            RunLine(&grid[std::size_t(y) * _size.x], _size.x, 1);
    }

private:
    // Works on a copy of the line, because results overwrite values that later pixels still need.
    void RunLine(float* values, int count, int step) {
        for (int place = 0; place < count; ++place)
            _line[place] = values[place * step];
        int last = 0;
        _vertices[0] = 0;
        _borders[0] = -Far;
        _borders[1] = Far;
        for (int place = 1; place < count; ++place) {
            float border = Crossing(_vertices[last], place);
            // A parabola whose stretch would begin at or after the new border is nowhere the
            // lowest, so it is dropped and the one before it is tried.
            while (last > 0 && border <= _borders[last])
                border = Crossing(_vertices[--last], place);
            _vertices[++last] = place;
            _borders[last] = border;
            _borders[last + 1] = Far;
        }
        for (int place = 0, at = 0; place < count; ++place) {
            // Places grow, so the search for the stretch goes on from the last one and the whole
            // line takes linear time.
            while (_borders[at + 1] < float(place))
                ++at;
            const auto way = float(place - _vertices[at]);
            values[place * step] = _line[_vertices[at]] + way * way;
        }
    }
    // Where the parabola of the later pixel becomes the lower one.
    float Crossing(int a, int b) const {
        // For values 0 at place 0 and 4 at place 2 this gives (4 - 0 + 4) / 4 = 2, where both
        // parabolas are 4 high.
        return (_line[b] - _line[a] + float(b * b - a * a)) / float(2 * (b - a));
    }

    Vector2Int _size;
    std::vector<float> _line;
    std::vector<int> _vertices;
    std::vector<float> _borders;
};

float Square(float value) { return value * value; }

}

Pixels DistanceField(const Pixels& coverage, Vector2Int size, int reach) {
    const Vector2Int whole{size.x + 2 * reach, size.y + 2 * reach};
    const std::size_t count = std::size_t(whole.x) * whole.y;
    std::vector<float> outside(count, Far), inside(count, 0);
    for (int y = 0; y < size.y; ++y)
        for (int x = 0; x < size.x; ++x) {
            // A share of 0.75 gives 0 outside and 0.25 squared inside, so that pixel ends 0.25
            // within the edge; a share of 0.25 ends as far without.
            const float share = float(coverage[std::size_t(y) * size.x + x]) / 255;
            const std::size_t at = std::size_t(y + reach) * whole.x + x + reach;
            if (share <= 0)
                continue;
            // A pixel that is half covered lies on the edge.
            outside[at] = Square(std::max(0.0f, 0.5f - share));
            inside[at] = share >= 1 ? Far : Square(std::max(0.0f, share - 0.5f));
        }
    DistanceTransform transform(whole);
    transform.Run(outside);
    transform.Run(inside);
    Pixels field(count);
    for (std::size_t at = 0; at < count; ++at) {
        const float distance = std::sqrt(inside[at]) - std::sqrt(outside[at]);
        // The edge becomes 128. With a reach of 16, 4 pixels inside give 159, and 16 or more give
        // 255. The reach divides here, so it must be above 0.
        field[at] = std::uint8_t(std::clamp(127.5f + distance * 127.5f / float(reach), 0.0f, 255.0f) + 0.5f);
    }
    return field;
}

}
